using System.Collections;
using Client.Ui.Events;
using Client.Ui.Views.Events;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

/// <summary>An event's side of its card in the list.</summary>
internal abstract class EventCard
{
    private DateTime? _shownRotation;
    private bool _isFree;

    /// <summary>When the event's next day begins; none while it is closed, or without days.</summary>
    protected virtual DateTime? nextRotation => null;

    /// <summary>Only called in a state in which the event can be entered.</summary>
    public abstract IEnumerator Open(IStashMenuPoxy menuStash);

    public BaseEventCardView TakeView()
    {
        var view = CreateView();
        _isFree = view is FreeAttemptCardView or FreeAttemptSpinWheelCardView;
        _shownRotation = nextRotation;
        return view;
    }

    public void Refresh(EventCardWidgetProxy widget)
    {
        var (hasRotated, wasFree) = (_shownRotation != null && _shownRotation != nextRotation, _isFree);
        var view = TakeView();
        if (hasRotated && !(wasFree && _isFree))
            widget.ChangeRotation();
        widget.Fill(view);
    }

    protected abstract BaseEventCardView CreateView();
}

/// <summary>Announced, and never open.</summary>
internal sealed class TournamentCard : EventCard
{
    public override IEnumerator Open(IStashMenuPoxy menuStash) => throw new InvalidOperationException("Tournaments can't be entered");

    protected override BaseEventCardView CreateView() => new FervoTournamentEventCardView();
}
