using System.CommandLine;
using System.Runtime;
using Common.Core.Pve.Authoring;
using Common.Levels;
using LocalServer.Hosting;
using Orvex;
using QuarnMobile.FileSystemDriver;
using LanguageKey = QuarnMobile.Localization.Config.LanguageKey;

const int Failure = 1;
const int WrongUse = 2;

var test = new Option<DirectoryInfo>("--test") { Description = "Play by itself, and keep pictures in this folder", HelpName = "folder" };
var data = new Option<DirectoryInfo>("--data") { Description = "Where accounts and settings are kept", HelpName = "folder", DefaultValueFactory = _ => GetUserFolder() };
var player = new Option<string>("--player") { Description = "Play as a further player on the same server, for a match between two windows", HelpName = "name" };
player.Validators.Add(given =>
{
    // it becomes the name of a folder
    if (given.GetValueOrDefault<string>() is not { Length: > 0 and <= 32 } name || !name.All(letter => char.IsLetterOrDigit(letter) || letter is '-' or '_'))
        given.AddError("A player's name has up to 32 letters, digits, - and _.");
});
var cheats = new Option<bool>("--cheats") { Description = "Start the server with the developers' cheats allowed" };
var phone = new Option<string>("--platform") { Description = "Do what the game does on this kind of phone" }.AcceptOnlyFromAmong("ios", "android");
var determinism = new Option<bool>("--determinism") { Description = "First check that this machine computes the table like all others" };
var forGame = new Option<bool>("--for-game") { Hidden = true };
var word = new Argument<string>("word") { Description = "Only those whose path holds this", DefaultValueFactory = _ => "" };

var language = new Option<LanguageKey>("--language") { Description = "Draw them in this one", DefaultValueFactory = _ => LanguageKey.English };

var gallery = new Command("gallery", $"Draw every menu and widget into {GalleryCommand.Folder}") { word, language };
gallery.SetAction(given => GalleryCommand.Run(given.GetRequiredValue(word), given.GetValue(language)));

var seed = new Option<int>("--seed") { Description = "Another one gives other levels", DefaultValueFactory = _ => 1 };
var levels = new Command("levels", "Generate the levels in assets/Levels anew, and measure their attempts") { seed };
levels.SetAction(given => new LevelGenerator(given.GetValue(seed), Console.WriteLine).Rewrite(Path.Combine("assets", LevelCatalog.Folder)));

var server = new Command("server", "Run the local server by itself, and take an operator's commands") { data, cheats, forGame };
server.SetAction(given => CanWrite(given.GetRequiredValue(data))
    ? new ServerHost(UseFolder(given.GetRequiredValue(data), "server"), given.GetValue(cheats), given.GetValue(forGame)).Run()
    : Failure);

var game = new RootCommand("Lamplight, an eight-ball pool game") { data, player, cheats, phone, determinism, test, gallery, levels, server };
game.SetAction(given => CanWrite(given.GetRequiredValue(data)) && CanWrite(given.GetValue(test)) ? Play(given) : Failure);

var parsed = game.Parse(args);
if (parsed.Errors is [var error, ..])
{
    Console.Error.WriteLine($"{string.Join(' ', error.Message.Split(['\n', '\r', '\t'], StringSplitOptions.RemoveEmptyEntries))} (--help lists the options)");
    return WrongUse;
}
return parsed.Invoke();

int Play(ParseResult given) => new GameCommand(UseFolder(given.GetRequiredValue(data), "game"))
{
    player = given.GetValue(player),
    allowsCheats = given.GetValue(cheats),
    platform = given.GetValue(phone) switch { "ios" => Device.Ios, "android" => Device.Android, _ => null },
    checksDeterminism = given.GetValue(determinism),
    testFolder = given.GetValue(test)?.FullName
}.Run();

// one clear word, in place of what each part of the game would say about it
static bool CanWrite(DirectoryInfo? folder)
{
    const int Needed = 1 << 20;
    if (folder == null)
        return true;
    // a name that no file of the player's has
    var path = Path.Combine(folder.FullName, Path.GetRandomFileName());
    try
    {
        PrivateFile.Write(path, new string(' ', Needed), mustLast: false);
        File.Delete(path);
        return true;
    }
    catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine($"The folder {folder.FullName} can't be written to: {problem.Message}");
        return false;
    }
}

// the runtime notes there what a start has to compile, and at the next one does that ahead on another core
static string UseFolder(DirectoryInfo folder, string program)
{
    ProfileOptimization.SetProfileRoot(folder.FullName);
    ProfileOptimization.StartProfile($"{program}.jit");
    return folder.FullName;
}

static DirectoryInfo GetUserFolder() =>
    new(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "lamplight"));
