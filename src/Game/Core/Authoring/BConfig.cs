using System.Text.Json;
using System.Text.Json.Nodes;
using Kelvory.Game.Core.Resources;

namespace Kelvory.Game.Core.Authoring;

/// <summary>Base of a table written as a JSON list of rows. A row whose key begins with "#" is a comment.</summary>
public abstract class BConfig<TSelf, TData> : SingleTon<TSelf>
    where TSelf : BConfig<TSelf, TData>, new()
    where TData : class
{
    private readonly OrderedDictionary<string, TData> rows = [];

    public bool HasKey(string id) => rows.ContainsKey(id);

    public virtual TData? GetData(string key) => rows.GetValueOrDefault(key);

    public TData? GetDataByIndex(int index) => index >= 0 && index < rows.Count ? rows.GetAt(index).Value : null;

    public int Length() => rows.Count;

    public List<TData> GetAllData() => [.. rows.Values];

    /// <summary>The address of the table's file.</summary>
    protected abstract string ExcelName();

    protected abstract TData StringToData(JsonObject row);

    /// <summary>The name of the field that holds a row's key.</summary>
    protected abstract string Key();

    /// <summary>Reads the rows up to the first one that fails.</summary>
    protected override void Init()
    {
        if (ResManager.Load<string>(ExcelName()) is not { } text)
        {
            Log.Error($"初始化配置失败:{typeof(TData).Name}");
            Log.Error("资源文件无法读取");
            return;
        }

        foreach (var row in JsonSerializer.Deserialize<JsonObject[]>(text) ?? [])
        {
            try
            {
                string key = row[Key()]?.ToString() ?? throw new KeyNotFoundException($"No field {Key()}.");
                if (!key.StartsWith('#'))
                    rows.Add(key, StringToData(row));
            }
            catch (Exception failure)
            {
                Log.Error($"{row?.ToJsonString()} 出现错误 {failure.Message}", failure);
                return;
            }
        }
    }
}
