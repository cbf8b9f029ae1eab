namespace Kelvory.Game.Areas.Figures;

/// <summary>Plays a figure's animations by what they mean, such as "Stand" or "Move".</summary>
public interface IAnimBridge
{
    void Play(string key, bool loop);

    void SetPlaySpeed(float speed);
}
