namespace Kelvory.Art.Motions;

/// <summary>Beasts, flyers and jellies.</summary>
public static partial class Poses
{
    private const string Beasts = """
        beast_idle 2
          body size 0:1,1 1:1.02,.97 2:1,1
          head move 0:0,0 1.1:0,2 2:0,0
          head turn 0:0 1:2 2:0
          tail turn 0:0 .5:12 1:0 1.5:-10 2:0
          face look 1.4:blink 1.52:-
        beast_walk .6
          body move 0:0,1 .15:0,-3 .3:0,1 .45:0,-3 .6:0,1
          head turn 0:-2 .3:3 .6:-2
          tail turn 0:8 .3:-8 .6:8
          leg_1 turn 0:24 .3:-24 .6:24
          leg_1 move 0:0,0 .15:0,-5 .3:0,0 .6:0,0
          leg_4 turn 0:24 .3:-24 .6:24
          leg_4 move 0:0,0 .15:0,-5 .3:0,0 .6:0,0
          leg_2 turn 0:-24 .3:24 .6:-24
          leg_2 move 0:0,0 .3:0,0 .45:0,-5 .6:0,0
          leg_3 turn 0:-24 .3:24 .6:-24
          leg_3 move 0:0,0 .3:0,0 .45:0,-5 .6:0,0
        beast_run .44
          root move 0:0,0 .16:0,-14 .32:0,0 .44:0,0
          body turn 0:-7 .22:8 .44:-7
          head turn 0:6 .22:-8 .44:6
          tail turn 0:-10 .22:22 .44:-10
          leg_1 turn 0:-46 .22:42 .44:-46
          leg_3 turn 0:-36 .22:34 .44:-36
          leg_2 turn 0:44 .22:-42 .44:44
          leg_4 turn 0:36 .22:-34 .44:36
        bite .8
          root move .28:-12,0/out .36:0,-12 .45:24,0/in .6:20,0 .8:0,0
          body turn .28:8/out .36:-10 .45:4/in .8:0
          head turn .28:-16/out .45:16/in .58:10 .8:0
          head move .28:-6,0 .45:10,4/in .8:0,0
          tail turn .28:-20 .45:26 .8:0
          leg_1 turn .36:-44 .45:-10/in .8:0
          leg_3 turn .36:-36 .45:-6/in .8:0
          leg_2 turn .36:26 .8:0
          leg_4 turn .36:22 .8:0
          swoosh look .42:bite .56:-
          event .45:Atk
        stomp 1.3
          root move .4:-6,0/out .66:0,-6 .8:8,0/in 1.3:0,0
          root turn .4:-24/out .66:-26 .8:2/in .9:0
          leg_1 turn .4:-34 .66:-40 .8:0/in
          leg_3 turn .4:-26 .66:-32 .8:0/in
          head turn .4:-14 .66:-18 .8:16/in 1.3:0
          body size .8:1.07,.9/in .95:1,1
          face look .3:- 1.3:-
          event .8:Hit0
        beast_hurt .5
          root move .08:-10,0/out .5:0,0
          body turn .08:-8/out .5:0
          head turn .08:-20/out .5:0
          face look 0:hurt .42:-
        beast_dead 1
          root move .16:-8,-18/out .36:-12,14/in .48:-12,8/out .6:-12,14/in 1:-12,14
          root turn .16:-14 .36:-6/in .6:0
          body turn .36:4 1:4
          leg_1 turn .16:-30 .36:-74/in 1:-74
          leg_3 turn .16:-30 .36:-78/in 1:-78
          leg_2 turn .16:30 .36:74/in 1:74
          leg_4 turn .16:30 .36:78/in 1:78
          head turn .36:26/in .48:18/out .6:26/in 1:26
          head move .36:4,14/in 1:4,14
          tail turn .36:-30/in 1:-30
          face look 0:hurt .34:dead
        fly_idle .8
          root move 0:0,0 .2:0,6 .6:0,-8 .8:0,0
          wing_near turn 0:0 .2:-34 .56:46 .8:0
          wing_far turn 0:0 .2:34 .56:-46 .8:0
          tail turn 0:0 .4:12 .8:0
          neck turn 0:0 .4:4 .8:0
          leg_1 turn 0:6 .4:14 .8:6
          leg_2 turn 0:10 .4:4 .8:10
        fly_walk .6
          root move 0:0,0 .15:0,7 .45:0,-8 .6:0,0
          body turn 0:8 .6:8
          neck turn 0:-6 .3:-2 .6:-6
          wing_near turn 0:10 .15:-30 .42:54 .6:10
          wing_far turn 0:-10 .15:30 .42:-54 .6:-10
          tail turn 0:10 .3:24 .6:10
          leg_1 turn 0:34 .6:34
          leg_2 turn 0:30 .6:30
        breathe_fire 1
          root move .4:-12,-10/out .6:-14,-10 .8:8,0/in 1:0,0
          neck turn .4:-26/out .6:-28 .8:24/in .92:22 1:0
          head turn .4:-8 .6:-12 .8:6/in 1:0
          wing_near turn .4:-30 .6:-36 .8:40 1:0
          wing_far turn .4:30 .6:36 .8:-40 1:0
          tail turn .6:-16 .8:20 1:0
          event .8:Atk .8:Hit0
        fly_hurt .5
          root move .08:-12,-6/out .5:0,0
          neck turn .08:-24/out .5:0
          wing_near turn .08:-40/out .5:0
          wing_far turn .08:40/out .5:0
          face look 0:hurt .42:-
        fly_dead 1
          root move .14:-8,-16/out .46:-10,62/in .56:-10,56/out .66:-10,62/in 1:-10,62
          root turn .46:-8/in 1:-8
          wing_near turn .14:-50 .46:-64/in 1:-64
          wing_far turn .14:50 .46:70/in 1:70
          neck turn .46:58/in 1:58
          tail turn .46:24/in 1:24
          face look 0:hurt .4:dead
        jelly_idle 1.4
          jelly size 0:1,1 .7:1.05,.94 1.4:1,1
          head turn 0:0 .7:2 1.4:0
          face look .9:blink 1:-
        jelly_walk .7
          jelly size 0:1.14,.82 .16:.9,1.14 .36:.98,1.04 .56:1.14,.82 .7:1.14,.82
          root move 0:0,0 .1:0,0 .34:0,-26/out .54:0,0/in .7:0,0
          head move .34:0,-4 .56:0,4 .7:0,0
        jelly_bump .8
          jelly size .28:1.2,.74/out .38:.84,1.2 .45:1.12,.9/in .6:.98,1.03 .8:1,1
          root move .28:-12,0/out .38:4,-20 .45:26,-6/in .62:8,0 .8:0,0
          root turn .28:-6 .45:14/in .62:0
          swoosh look .42:puff .54:-
          event .45:Atk
        jelly_hurt .5
          jelly size .08:.8,1.16/out .22:1.14,.88 .5:1,1
          root move .08:-8,0/out .5:0,0
          face look 0:hurt .42:-
        jelly_dead 1
          jelly size .12:.86,1.2/out .4:1.5,.34/in .52:1.42,.42/out .66:1.5,.34 1:1.5,.34
          head turn .4:-10 1:-10
          face look 0:hurt .3:dead
        """;
}
