using System.CommandLine;
using Client.Core.Offline;

const int WrongUse = 2;

var table = new Option<string>("--table") { Description = "Play alone at this table, without an account" }.AcceptOnlyFromAmong(OfflineTables.names);
var test = new Option<string>("--test") { Description = "Play by itself, and keep pictures in this folder", HelpName = "folder" };
var word = new Argument<string>("word") { Description = "Only those whose path holds this", DefaultValueFactory = _ => "" };

var gallery = new Command("gallery", $"Draw every menu and widget into {GalleryCommand.Folder}") { word };
gallery.SetAction(given => GalleryCommand.Run(given.GetRequiredValue(word)));

var game = new RootCommand("Lamplight, an eight-ball pool game") { table, test, gallery };
game.SetAction(given => GameCommand.Run(given.GetValue(table), given.GetValue(test)));

var parsed = game.Parse(args);
if (parsed.Errors is [var error, ..])
{
    Console.Error.WriteLine($"{string.Join(' ', error.Message.Split(['\n', '\r', '\t'], StringSplitOptions.RemoveEmptyEntries))} (--help lists the options)");
    return WrongUse;
}
return parsed.Invoke();
