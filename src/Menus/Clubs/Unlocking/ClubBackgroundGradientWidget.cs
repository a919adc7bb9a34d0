using Client.Ui.Views.Clubs;
using Orvex;
using Quarn;

namespace Client.UI.Widgets;

/// <summary>Gives the graphic beside it the colours of a club.</summary>
public sealed class ClubBackgroundGradientWidget : Component
{
    public bool isHorizontal { get; set; }

    public void Prepare(Club club) => Prepare(club.backgroundGradient);

    public void Prepare(Gradient gradient) => GetOrAdd<VertexGradient>().SetGradient(gradient, isHorizontal);
}
