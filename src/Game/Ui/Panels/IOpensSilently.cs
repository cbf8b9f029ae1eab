namespace Kelvory.Game.Ui.Panels;

/// <summary>Marks the logic of a window that has a sound of its own in place of the common one for opening.</summary>
public interface IOpensSilently;
