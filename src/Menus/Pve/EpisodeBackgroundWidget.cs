/*
 * Draws an episode's landscape in three layers: the background, a gradient over it and the host in
 * front. Both Refresh overloads end in the one that takes a Context; the one for an EpisodeView
 * passes unlocked as active and leaves the host unflipped.
 */
using Client.Ui.Views.Pve.Episodes;
using Orvex;
using Quarn;
using static Orvex.Nodes;

namespace Client.Ui.Pve;

/// <summary>An episode's landscape, with its host on the lower edge.</summary>
/// <param name="hostPlace">In parts of the width.</param>
public sealed class EpisodeBackgroundWidget(float hostSize, float hostPlace = .5f) : KelvoBehavior
{
    private Image _background;
    private Image _character;
    private VertexGradient _gradient;

    public void Refresh(EpisodeView view) => Refresh(new Context(view.unlocked, view.background, view.character, view.gradient));

    public void Refresh(Context context)
    {
        (_background.sprite, _character.sprite) = (context.background, context.character);
        _gradient.SetGradient(context.gradient, horizontal: true);
        // An inactive episode loses only its host; landscape and gradient stay.
        _character.sceneObject.SetActive(context.active);
        _character.rect.localScale = new(context.flipCharacter ? -1 : 1, 1, 1);
    }

    /// <summary>
    /// The host's anchor is a single point, so a hostPlace of .16 puts it at 16% of the width,
    /// whatever the window.
    /// </summary>
    protected override Node Build() => Box(
        Box().Fill().As(out _background),
        Box().Fill().With<Image>().As(out _gradient),
        Box().At(Anchor.Bottom).Anchor(hostPlace, 0, hostPlace, 0).Size(hostSize, hostSize).As(out _character));

    public sealed record Context(bool active, Sprite background, Sprite character, Gradient gradient, bool flipCharacter = false);
}
