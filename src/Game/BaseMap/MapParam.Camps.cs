/*
 * Each property passes a fixed position to SecondsAt or SlotsAt, which read the Buildings table.
 * Nothing is stored here: a value changes when S_Building_Flush refills the table, and it is 0
 * before the first flush or while the area is not built.
 */
namespace Kelvory.Game.BaseMap;

// The values of each camp by name: the seconds of one training before the factor, and the open slots.
public static partial class MapParam
{
    /// <summary>
    /// GetTrainingTime multiplies these seconds by training_speedRadio, so 10 seconds with a factor
    /// of 0.5 make a training of 5.
    /// </summary>
    public static float building_zs1_speed => SecondsAt(E_study_pos.战士1);
    /// <summary>
    /// CheckStudyPosEmpty hands the same number to TakeFirst, so with 0 open slots nobody gets a
    /// place.
    /// </summary>
    public static int building_zs1_slots => SlotsAt(E_study_pos.战士1);

    public static float building_zs2_speed => SecondsAt(E_study_pos.战士2);
    public static int building_zs2_slots => SlotsAt(E_study_pos.战士2);

    public static float building_zs3_speed => SecondsAt(E_study_pos.战士3);
    public static int building_zs3_slots => SlotsAt(E_study_pos.战士3);

    public static float building_zs4_speed => SecondsAt(E_study_pos.战士4);
    public static int building_zs4_slots => SlotsAt(E_study_pos.战士4);

    public static float building_ss1_speed => SecondsAt(E_study_pos.射手1);
    public static int building_ss1_slots => SlotsAt(E_study_pos.射手1);

    public static float building_ss2_speed => SecondsAt(E_study_pos.射手2);
    public static int building_ss2_slots => SlotsAt(E_study_pos.射手2);

    public static float building_ss3_speed => SecondsAt(E_study_pos.射手3);
    public static int building_ss3_slots => SlotsAt(E_study_pos.射手3);

    public static float building_ss4_speed => SecondsAt(E_study_pos.射手4);
    public static int building_ss4_slots => SlotsAt(E_study_pos.射手4);

    public static float building_ds1_speed => SecondsAt(E_study_pos.盾兵1);
    public static int building_ds1_slots => SlotsAt(E_study_pos.盾兵1);

    public static float building_ds2_speed => SecondsAt(E_study_pos.盾兵2);
    public static int building_ds2_slots => SlotsAt(E_study_pos.盾兵2);

    public static float building_ds3_speed => SecondsAt(E_study_pos.盾兵3);
    public static int building_ds3_slots => SlotsAt(E_study_pos.盾兵3);

    public static float building_ds4_speed => SecondsAt(E_study_pos.盾兵4);
    public static int building_ds4_slots => SlotsAt(E_study_pos.盾兵4);

    /// <summary>
    /// Follows the same path as the camps, so the training factor shortens a stay here too.
    /// </summary>
    public static float building_bar_speed => SecondsAt(E_study_pos.酒吧);
    public static int building_bar_slots => SlotsAt(E_study_pos.酒吧);
}
