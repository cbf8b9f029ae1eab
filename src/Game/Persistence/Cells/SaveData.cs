namespace Kelvory.Game.Persistence.Cells;

/// <summary>A cell for a number, a flag or a text. Setting the value that it has already does nothing.</summary>
public sealed class SaveData<T>(string key, T default_value) : SaveDataAny<T>(key, default_value)
    where T : IComparable<T>
{
    public override T Value
    {
        get => base.Value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(base.Value, value))
                return;
            if (value is double number && !double.IsFinite(number))
                Log.Error($"{number} is no finite number. save_key:{save_key}");
            base.Value = value;
        }
    }
}
