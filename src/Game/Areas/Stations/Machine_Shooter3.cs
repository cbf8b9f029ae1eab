namespace Kelvory.Game.Areas.Stations;

/// <summary>A seat in a cart: the work starts on boarding.</summary>
public sealed class Machine_Shooter3 : MachineBase
{
    public override void Propare(bool is_reload, Action finishCallback) => WorkStart();
}
