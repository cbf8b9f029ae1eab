namespace Kelvory.Game.Progression.Tutorial.Script;

/// <summary>One step of the tutorial.</summary>
/// <param name="beforeOpenGuide">What happens before the step is drawn.</param>
/// <param name="talk">The key of the text; empty for a step without a talk box.</param>
/// <param name="ClickType">How the step is drawn and what ends it.</param>
/// <param name="fingerPos">The finger's position, or in x the seconds of a timed step.</param>
/// <param name="clickAction">The button under the finger, and what ending the step does.</param>
/// <param name="saveKey">The key point: from its end on, the segment does not run again.</param>
public readonly record struct @guide(
    E_before_openGuide beforeOpenGuide,
    string talk,
    E_guide_click_type ClickType,
    Vector2 fingerPos,
    E_click_action clickAction,
    bool saveKey);
