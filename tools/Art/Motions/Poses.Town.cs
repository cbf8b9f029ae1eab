namespace Kelvory.Art.Motions;

/// <summary>Work, training and leisure on the home map.</summary>
public static partial class Poses
{
    private const string Town = """
        push .6
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          body turn 0:22 .6:22
          head turn 0:-12 .15:-6 .3:-12 .45:-6 .6:-12
          hip move 0:0,4 .15:0,1 .3:0,4 .45:0,1 .6:0,4
          leg_near turn 0:48 .15:10 .3:-16 .6:48
          leg_near move 0:0,0 .15:0,-5 .3:0,0 .6:0,0
          leg_far turn 0:-16 .3:48 .45:10 .6:-16
          leg_far move 0:0,0 .3:0,0 .45:0,-5 .6:0,0
          near 0:-100,-100 .3:-96,-96 .6:-100,-100
          far 0:-104,-104 .3:-108,-108 .6:-104,-104
          face look 0:shout .6:shout
        drink 2.4
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          prop look 0:mug 2.4:mug
          near 0:-50,0 .4:-56,2 .8:-118,-6 1:-122,38 1.5:-122,46 1.8:-90,0 2.4:-50,0
          body turn 0:0 .8:-2 1.1:-9 1.5:-9 1.9:3 2.4:0
          head turn 0:0 .8:0 1.1:-14 1.5:-14 1.9:4 2.4:0
          face look 0:- .9:blink 1.75:cheer 2.3:-
        read 3
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          prop look 0:book 3:book
          near 0:-52,0 1.5:-50,2 3:-52,0
          far 0:-74,-74 1.5:-76,-76 3:-74,-74
          head turn 0:8 .8:8 1:5 1.8:5 2:9 3:8
          head move 0:0,1 1.5:0,2.5 3:0,1
          body size 0:1,1 1.5:1.02,.98 3:1,1
          face look 1:blink 1.12:- 2.2:blink 2.34:-
        lift 2
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          back_top look 0:barbell 2:barbell
          near 0:132 .5:126 1:132 1.5:132 2:132
          far 0:-132 .5:-126 1:-132 1.5:-132 2:-132
          hip move 0:0,0 .6:0,15 .8:0,15 1.1:0,-3/out 1.3:0,0 2:0,0
          leg_near turn 0:0 .6:16 .8:16 1.1:0 2:0
          leg_far turn 0:0 .6:-16 .8:-16 1.1:0 2:0
          leg_near move 0:-3,0 .6:-7,-8 .8:-7,-8 1.1:-3,0 2:-3,0
          leg_far move 0:3,0 .6:7,-8 .8:7,-8 1.1:3,0 2:3,0
          body size 0:1,1 .6:1.06,.93 1.05:.96,1.05 1.3:1,1 1.7:1.03,.97 2:1,1
          back move 0:0,0 .6:0,3 1.05:0,-9/out 1.3:0,0 2:0,0
          face look .5:shout 1.2:cheer 1.8:-
        rest 1.6
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          hip move 0:0,3 .8:0,4 1.6:0,3
          body turn 0:12 .8:15 1.6:12
          body size 0:1,1 .4:1.05,.95 .8:1,1 1.2:1.05,.95 1.6:1,1
          head turn 0:6 .8:10 1.6:6
          near 0:-8,-8 .8:-4,-4 1.6:-8,-8
          far 0:-24,-24 .8:-28,-28 1.6:-24,-24
          face look 0:blink 1.6:blink
        stamp 1.2
          near 0:-40,-40 .3:-128,-100/out .46:-46,-60/in .6:-50,-60 .9:-62,-62 1.2:-40,-40
          body turn 0:2 .3:-4 .46:9/in .7:4 1.2:2
          head turn 0:4 .3:-2 .46:8/in 1.2:4
          far 0:-40,-40 1.2:-40,-40
          prop look 0:stamp 1.2:stamp
          face look .5:cheer 1.1:-
        carry 1.6
          body size 0:1,1 .8:1.02,.98 1.6:1,1
          head turn 0:0 .8:3 1.6:0
          face look .7:blink .82:-
        sit 2
          hip move 0:0,8 2:0,8
          leg_near turn 0:-76 2:-76
          leg_far turn 0:-70 2:-70
          leg_near move 0:0,2 2:0,2
          leg_far move 0:0,2 2:0,2
          body size 0:1,1 1:1.03,.97 2:1,1
          near 0:-20,-20 1:-16,-16 2:-20,-20
          far 0:-34,-34 1:-38,-38 2:-34,-34
          face look 1.2:blink 1.32:-
        """;
}
