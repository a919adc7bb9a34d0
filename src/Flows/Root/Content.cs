using System.Reflection;
using Client.Core;
using Common.Core.Configuration.Assets;
using Orvex;
using Ui.Templates;

namespace Client.PlatformOrvex;

public static class Content
{
    private static readonly string[] _projectsWithTemplates = ["Ui", "Match", "Services", "Menus"];

    /// <summary>Makes all templates, icons, scenes and match configurations of the game known to the engine.</summary>
    public static void AddTo(Engine engine)
    {
        TextTheme.AddTo(engine.textAssets);
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        foreach (var project in _projectsWithTemplates)
            engine.resources.DefineOriginals(Assembly.Load(project));
    }
}
