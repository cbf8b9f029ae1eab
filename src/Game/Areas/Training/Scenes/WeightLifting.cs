namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A station for lifting weights.</summary>
public sealed class WeightLifting() : GymTraining(exercise: "JuZhong", pause: "Rest");
