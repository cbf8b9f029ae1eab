namespace Kelvory.Game.BaseMap;

/// <summary>The figures that the walkers and the areas share.</summary>
public static class MapParam
{
    static MapParam() => Loop.Restarted += static () => (s_pause_person_action, person_SceneNum) = (false, 0);

    public static bool s_pause_person_action { get; set; }

    public static int person_SceneNum { get; set; }

    public static int person_Max_SceneNum { get; set; }

    public static int person_barrack_zsMax { get; set; }

    public static int person_barrack_ssMax { get; set; }

    public static int person_barrack_dsMax { get; set; }
}
