namespace Kelvory.Game.Ui.Modules;

/// <summary>Marks the window to which a home button returns.</summary>
public sealed class PopupPanel_Home : UIPanelModule;
