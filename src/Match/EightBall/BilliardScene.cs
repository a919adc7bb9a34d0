using Client.Core.Controls;
using Client.Core.Menus;
using Client.Core.Sounds;
using Orvex;

namespace Client.Core;

/// <summary>The scene of every table on the device. What is played in it is up to the parameters set before it loads.</summary>
public static class BilliardScene
{
    public const string Name = "Billiard";

    public static void Define(Scenes scenes) => scenes.Define(Name, static () =>
    [
        Nodes.New(out Billiard _).sceneObject,
        Nodes.New(out MatchMenus _).sceneObject,
        Nodes.New(out BilliardBallDragView _).sceneObject,
        Nodes.New(out BilliardSounds _).sceneObject,
    ]);
}
