using Kelvory.ContentTool;
using Kelvory.ContentTool.Build;
using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Show;

var build = new BuildCommand();
ICommand[] commands = [build, new CheckCommand(), new ShowCommand()];

if (commands.FirstOrDefault(command => command.Name == args.FirstOrDefault()) is { } chosen)
{
    // The others look at the built content, and a text that was added a moment ago belongs to it.
    return chosen == build || build.Run([]) == 0 ? chosen.Run(args[1..]) : 1;
}

foreach (var command in commands)
    Console.WriteLine($"{command.Name,-8}{command.Help}");
return args.Length == 0 ? 0 : 2;
