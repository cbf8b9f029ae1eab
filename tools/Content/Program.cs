using Kelvory.ContentTool;
using Kelvory.ContentTool.Build;
using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Show;

ICommand[] commands =
[
    new BuildCommand(),
    new CheckCommand(),
    new ShowCommand(),
];

if (commands.FirstOrDefault(command => command.Name == args.FirstOrDefault()) is { } chosen)
    return chosen.Run(args[1..]);

foreach (var command in commands)
    Console.WriteLine($"{command.Name,-8}{command.Help}");
return args.Length == 0 ? 0 : 2;
