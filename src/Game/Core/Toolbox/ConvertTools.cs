namespace Kelvory.Game.Core.Toolbox;

/// <summary>Text forms of collections, and one piece of geometry.</summary>
public static class ConvertTools
{
    /// <summary>As "a=1|b=2".</summary>
    public static string DicTostring<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>> dic) =>
        ListTostring(dic.Select(pair => $"{pair.Key}={pair.Value}"));

    /// <summary>As "x|y".</summary>
    public static string ListTostring<T>(IEnumerable<T> ts) => string.Join('|', ts).TrimEnd('|');

    /// <summary>The same entries under the texts of their keys, which must all differ.</summary>
    public static Dictionary<string, TValue> AsStringKey<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>> dic) =>
        dic.ToDictionary(pair => $"{pair.Key}", pair => pair.Value);

    /// <summary>Where a line meets a plane; the line's own point if it is parallel to the plane.</summary>
    public static Vector3 GetIntersectWithLineAndPlane(
        Vector3 point, Vector3 direct, Vector3 planeNormal, Vector3 planePoint)
    {
        float approach = Vector3.Dot(direct, planeNormal);
        return approach == 0 ? point : point + direct * (Vector3.Dot(planePoint - point, planeNormal) / approach);
    }
}
