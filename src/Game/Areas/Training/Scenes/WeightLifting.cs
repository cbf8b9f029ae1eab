namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A place to lift weights.</summary>
public sealed class WeightLifting() : GymTraining(exercise: "JuZhong", pause: "Rest");
