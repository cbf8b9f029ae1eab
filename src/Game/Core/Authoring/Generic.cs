using System.Text.Json.Nodes;

namespace Kelvory.Game.Core.Authoring;

/// <summary>Holds a value of any type and stores it as JSON, with objects of the scene in a list beside it.</summary>
public abstract class Generic(Type baseType)
{
    public string saveData = "";

    /// <summary>The objects and components that the JSON refers to by index.</summary>
    public List<object> saveObjects = [];

    /// <summary>
    /// Changing the type keeps the stored value if it is of that type, and otherwise resets it to the default.
    /// </summary>
    public Type BaseType
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            AfterLoad();
            if (!value.IsInstanceOfType(Value))
                Value = value.IsValueType ? Activator.CreateInstance(value) : null;
        }
    } = baseType;

    public object? Value { get; set; }

    public void BeforeSave()
    {
        if (Value == null)
            return;
        saveObjects.Clear();
        saveData = new GenericJson(saveObjects).WriteHolder(this).ToJsonString();
    }

    public void AfterLoad()
    {
        if (saveData != "")
            new GenericJson(saveObjects).ReadHolder(JsonNode.Parse(saveData), this);
    }
}

/// <summary>A holder whose value is a T.</summary>
public class Generic<T>() : Generic(typeof(T))
{
    public T? value
    {
        get => Value is T held ? held : default;
        set => Value = value;
    }
}
