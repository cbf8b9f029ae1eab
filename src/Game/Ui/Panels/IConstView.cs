namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// Marks the logic of a window that stays when all pop-ups are closed: the home screen and the tutorial.
/// </summary>
public interface IConstView;
