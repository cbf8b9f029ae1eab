using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>A vehicle of the shield bearers' third camp, whose rider is part of its figure.</summary>
public sealed class Machine_Knight3_Car : Component
{
    public Figure skeleton = null!;

    public void SetPerson(bool personOn) => skeleton.ShowSlots(personOn, "左臂", "面罩", "头盔", "头饰", "身体", "右臂");
}
