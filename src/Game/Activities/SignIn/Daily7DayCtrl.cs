using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>The saved state of the week of sign-in rewards.</summary>
public static class Daily7DayCtrl
{
    private static SaveDataAny<Data>? saveData;

    static Daily7DayCtrl() => Loop.Restarted += static () => saveData = null;

    /// <summary>The card to claim next, counted from 0.</summary>
    public static int CurrentIndex => Cell.Value.current_index;

    private static SaveDataAny<Data> Cell => saveData ??= new SaveDataAny<Data>("Common/Daily7DayData", new Data());

    public sealed class Data
    {
        public bool not_is_first_week;
        public int current_index;
        public long last_time;
    }
}
