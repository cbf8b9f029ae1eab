namespace Kelvory.Art.Rigging;

/// <summary>A pose turns bones (degrees, clockwise), moves and stretches them.</summary>
public record Turn(double Degrees = 0, double X = 0, double Y = 0, double ScaleX = 1, double ScaleY = 1)
{
    public static readonly Turn None = new();

    public Turn Plus(Turn other) =>
        new(Degrees + other.Degrees, X + other.X, Y + other.Y, ScaleX * other.ScaleX, ScaleY * other.ScaleY);
}
