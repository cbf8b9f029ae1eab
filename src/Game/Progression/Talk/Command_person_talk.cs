using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Talk;

/// <summary>Lets a walker comment on what happens to him. Whoever shows bubbles decides whether it is seen.</summary>
public sealed class Command_person_talk : Command
{
    public required MapPersonControl person;
    public E_PersonTalks talks;

    protected override void OnExecute() => GameApp.SendEvent(new Event_talk(person, talks));

    public readonly record struct Event_talk(MapPersonControl person, E_PersonTalks talks);
}
