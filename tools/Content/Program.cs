using System.CommandLine;
using Kelvory.ContentTool.Build;
using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Show;

var line = new RootCommand("Builds, checks and shows the content.")
{
    new BuildCommand(), new CheckCommand(), new ShowCommand(),
}.Parse(args);

// The other commands look at the built content, and a text that was added a moment ago belongs to it.
bool needsContent = line.Errors.Count == 0 && line.CommandResult.Command is CheckCommand or ShowCommand;
return needsContent && BuildCommand.Run(all: false) != 0 ? 1 : line.Invoke();
