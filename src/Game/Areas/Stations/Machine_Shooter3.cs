namespace Kelvory.Game.Areas.Stations;

/// <summary>A seat in a cart: whoever has got on is at work.</summary>
public sealed class Machine_Shooter3 : MachineBase
{
    public override void Propare(bool is_reload, Action finishCallback) => WorkStart();
}
