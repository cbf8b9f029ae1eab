using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>The saved state of the week of sign-in rewards.</summary>
public static class Daily7DayCtrl
{
    /// <summary>The card to claim next, counted from 0.</summary>
    public static int CurrentIndex => Cell.Value.current_index;

    private static SaveDataAny<Data> Cell => Saved.It.Cell;

    public sealed class Data
    {
        public bool not_is_first_week;
        public int current_index;
        public long last_time;
    }

    private sealed class Saved : SingleTon<Saved>
    {
        public SaveDataAny<Data> Cell { get; } = new("Common/Daily7DayData", new Data());
    }
}
