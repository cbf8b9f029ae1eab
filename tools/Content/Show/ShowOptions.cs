namespace Kelvory.ContentTool.Show;

/// <summary>What the command line of "show" asks for.</summary>
/// <param name="Width">Of one picture, in pixels. It keeps the screen's proportions.</param>
/// <param name="Seconds">How long the scene runs before its picture is taken.</param>
/// <param name="Each">A file for each picture in place of one sheet.</param>
public sealed record ShowOptions(string[] Names, string File, int Width, string[] Languages, float Seconds, bool Each);
