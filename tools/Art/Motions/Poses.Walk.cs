namespace Kelvory.Art.Motions;

/// <summary>What everybody on two legs can do: stand, walk, be hurt, be glad.</summary>
public static partial class Poses
{
    private const string Everyday = """
        idle 2
          body size 0:1,1 1:1.035,.96 2:1,1
          head move 0:0,0 1.1:0,1.6 2:0,0
          head turn 0:0 .9:1.6 2:0
          arm_near turn 0:0 1.1:4 2:0
          arm_far turn 0:0 1.1:-4 2:0
          hair turn 0:0 1.2:4 2:0
          back turn 0:0 1.2:3 2:0
          face look 1.3:blink 1.42:-
        bounce .9
          root move 0:0,0 .12:0,-9/out .24:0,0/in .45:0,0 .57:0,-9/out .69:0,0/in .9:0,0
          body size 0:1.04,.95 .12:.97,1.03 .26:1.04,.95 .45:1.04,.95 .57:.97,1.03 .71:1.04,.95 .9:1.04,.95
          body turn 0:4 .45:-2 .9:4
          near 0:-52 .22:-84 .45:-52 .9:-52
          far 0:-72 .45:-72 .67:-98 .9:-72
        hover 2.4
          root move 0:0,-7 1.2:0,-15 2.4:0,-7
          shadow size 0:.92,.92 1.2:.8,.8 2.4:.92,.92
          leg_near turn 0:8 1.2:14 2.4:8
          leg_far turn 0:-4 1.2:-10 2.4:-4
          arm_near turn 0:0 1.2:6 2.4:0
          arm_far turn 0:0 1.2:-8 2.4:0
          hair turn 0:0 1.3:5 2.4:0
          face look 1.5:blink 1.62:-
        spin_guns 3
          body size 0:1,1 .75:1.035,.96 1.5:1,1 2.25:1.035,.96 3:1,1
          head turn 0:0 1.6:0 1.8:-5 2.4:-5 2.6:0 3:0
          near 0:- 1.7:- 1.8:38,-100 2.4:38,-820/line 2.6:- 3:-
          face look .9:blink 1.02:- 1.8:aim 2.5:cheer 2.95:-
        trudge .9
          hip move 0:0,4 .22:0,-3 .45:0,4 .67:0,-3 .9:0,4
          body turn 0:9 .22:3 .45:-1 .67:3 .9:9
          head turn 0:-6 .45:3 .9:-6
          leg_near turn 0:26 .22:2 .45:-26 .67:0 .9:26
          leg_near move 0:0,0 .22:0,-9 .45:0,0 .9:0,0
          leg_far turn 0:-26 .22:0 .45:26 .67:2 .9:-26
          leg_far move 0:0,0 .45:0,0 .67:0,-9 .9:0,0
          arm_near turn 0:-20 .45:18 .9:-20
          hand_near turn 0:14 .45:-12 .9:14
          arm_far turn 0:16 .45:-18 .9:16
        walk .56
          hip move 0:0,2 .14:0,-4 .28:0,2 .42:0,-4 .56:0,2
          body turn 0:4 .28:6 .56:4
          head turn 0:-4 .28:-1 .56:-4
          leg_near turn 0:34 .14:4 .28:-34 .42:0 .56:34
          leg_near move 0:0,0 .14:0,-6 .28:0,0 .56:0,0
          leg_far turn 0:-34 .14:0 .28:34 .42:4 .56:-34
          leg_far move 0:0,0 .28:0,0 .42:0,-6 .56:0,0
          arm_near turn 0:-20 .28:20 .56:-20
          hand_near turn 0:14 .28:-14 .56:14
          arm_far turn 0:14 .28:-14 .56:14
          hand_far turn 0:-12 .28:12 .56:-12
          hair turn 0:4 .14:10 .28:4 .42:10 .56:4
          back turn 0:3 .14:9 .28:3 .42:9 .56:3
        walk_back .7
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          hip move 0:0,2 .17:0,-3 .35:0,2 .52:0,-3 .7:0,2
          body turn 0:-8 .7:-8
          head turn 0:6 .7:6
          leg_near turn 0:-24 .17:0 .35:24 .52:4 .7:-24
          leg_near move 0:0,0 .17:0,-5 .35:0,0 .7:0,0
          leg_far turn 0:24 .17:4 .35:-24 .52:0 .7:24
          leg_far move 0:0,0 .35:0,0 .52:0,-5 .7:0,0
          near 0:-30 .35:-14 .7:-30
          far 0:-20 .35:-36 .7:-20
        run .4
          root move 0:0,0 .1:0,-9 .2:0,0 .3:0,-9 .4:0,0
          body turn 0:14 .4:14
          head turn 0:-10 .2:-7 .4:-10
          leg_near turn 0:52 .1:6 .2:-50 .3:6 .4:52
          leg_near move 0:0,-4 .1:0,-10 .2:0,0 .4:0,-4
          leg_far turn 0:-50 .1:6 .2:52 .3:6 .4:-50
          leg_far move 0:0,0 .2:0,-4 .3:0,-10 .4:0,0
          near 0:-70 .2:50 .4:-70
          far 0:50 .2:-70 .4:50
          hair turn 0:18 .1:26 .2:18 .3:26 .4:18
          back turn 0:20 .1:30 .2:20 .3:30 .4:20
        treadmill .44
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          root move 0:0,0 .11:0,-6 .22:0,0 .33:0,-6 .44:0,0
          body turn 0:8 .44:8
          head turn 0:-6 .22:-3 .44:-6
          leg_near turn 0:44 .11:6 .22:-42 .33:6 .44:44
          leg_near move 0:0,-3 .11:0,-9 .22:0,0 .44:0,-3
          leg_far turn 0:-42 .11:6 .22:44 .33:6 .44:-42
          leg_far move 0:0,0 .22:0,-3 .33:0,-9 .44:0,0
          near 0:-64 .22:40 .44:-64
          far 0:40 .22:-64 .44:40
          face look 0:shout .44:shout
        hurt .5
          root move .08:-9,0/out .5:0,0
          body turn .08:-18/out .3:-8 .5:0
          body size .08:.94,1.06/out .2:1.06,.95 .5:1,1
          head turn .1:-14/out .3:6 .5:0
          near .1:70/out .5:-
          far .1:-60/out .5:-
          face look 0:hurt .42:-
        dead 1
          root move .16:-6,-22/out .38:16,0/in .5:18,-6/out .62:20,0/in 1:20,0
          shadow move .38:-48,0 1:-48,0
          shadow size .38:1.5,1 1:1.5,1
          root turn .16:-26/out .38:-88/in .5:-82/out .62:-90/in 1:-90
          hip move .38:0,16/in 1:0,16
          leg_near turn .2:30 .38:-16 .62:-6 1:-6
          leg_far turn .2:-20 .38:20 .62:10 1:10
          near .2:120/out .38:60 1:60
          far .2:-90/out .38:-60 1:-60
          face look 0:hurt .36:dead
          event .38:Thud
        jump .7
          shadow size .14:1,1 .36:.7,.7 .58:1,1
          root move .14:0,0 .36:0,-46/out .58:0,0/in .7:0,0
          hip move .12:0,9 .2:0,0 .56:0,0 .62:0,8 .7:0,0
          body size .12:1.08,.9 .24:.94,1.08 .5:1,1 .62:1.1,.9 .7:1,1
          leg_near turn .12:0 .32:44 .56:0
          leg_far turn .12:0 .32:-30 .56:0
          near .12:40 .3:140/out .6:-
          far .12:-30 .3:-140/out .6:-
          hair turn .3:-18 .5:24 .7:0
          face look .16:cheer .66:-
        hop .67
          root move .1:0,0 .33:0,-30/out .56:0,0/in .67:0,0
          body size .1:1.06,.93 .24:.96,1.05 .5:1,1 .58:1.08,.92 .67:1,1
          leg_near turn 0:60 .67:60
          leg_near move 0:0,-8 .67:0,-8
          far 0:-80 .33:-110 .67:-80
          near 0:80 .33:110 .67:80
        climb_down .8
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          root move .2:0,-16/out .6:0,0/in .8:0,0
          body size .1:1.05,.94 .6:1,1 .68:1.1,.88 .8:1,1
          leg_near turn .2:30 .6:0
          leg_far turn .2:-40 .6:0
          near .2:110 .6:20 .8:-
          far .2:-110 .6:-20 .8:-
        climb_up .8
          weapon fade 0:0
          weapon2 fade 0:0
          shield fade 0:0
          hip move .18:0,10 .3:0,0
          root move .18:0,0 .46:0,-34/out .66:0,0/in .8:0,0
          body size .18:1.1,.88 .3:.94,1.1 .66:1.06,.94 .8:1,1
          leg_near turn .4:46 .66:0
          leg_far turn .4:-46 .66:0
          near .3:140 .66:20 .8:-
          far .3:-140 .66:-20 .8:-
        cheer 1.1
          root move .12:0,0 .3:0,-22/out .46:0,0/in .58:0,0 .76:0,-22/out .92:0,0/in 1.1:0,0
          body size .1:1.06,.93 .2:.96,1.05 .46:1.07,.92 .58:1.06,.93 .68:.96,1.05 .92:1.07,.92 1.1:1,1
          near .14:136 .4:156 .7:136 .9:156 1.1:-
          far .14:-136 .4:-156 .7:-136 .9:-156 1.1:-
          hair turn .3:-12 .46:16 .76:-12 .92:16 1.1:0
          face look 0:cheer 1.08:-
        """;
}
