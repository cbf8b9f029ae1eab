using System.Globalization;
using Kit;

// dotnet run -- art          builds all pictures and tables into the folder "out"
// dotnet run                 lists what else there is
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

var commands = typeof(ICommand).Assembly.GetTypes()
    .Where(t => t.IsClass && t.IsAssignableTo(typeof(ICommand))).Select(t => (ICommand)Activator.CreateInstance(t)!)
    .OrderBy(c => c.Name, StringComparer.Ordinal).ToList();
var chosen = commands.Find(c => c.Name == args.FirstOrDefault());
if (chosen == null)
{
    foreach (var command in commands)
        Console.WriteLine($"{command.Name,-8} {command.Help}");
    return args.Length == 0 ? 0 : 2;
}

return chosen.Run(Path.Combine(Checkout.Artifacts, "art"), args[1..]) ? 0 : 1;
