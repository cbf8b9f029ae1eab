using Kelvory.Art;
using Kelvory.Art.Commands;

// The game's pictures are drawn by the normal build; these commands are for whoever changes them.
ICommand[] commands = [new CastCommand(), new WorldCommand(), new SlicesCommand(), new SoundCommand()];

if (commands.FirstOrDefault(command => command.Name == args.FirstOrDefault()) is { } chosen)
    return chosen.Run(Path.Combine(Checkout.Artifacts, "art"), args[1..]) ? 0 : 1;

foreach (var command in commands)
    Console.WriteLine($"{command.Name,-8}{command.Help}");
return args.Length == 0 ? 0 : 2;
