using System.Collections;
using Client.Ui.Events;
using Client.Ui.Views.Events;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

/// <summary>An event's side of its card in the list.</summary>
internal abstract class EventCard
{
    private bool _isDirty;
    private bool _isRotationDirty;
    private bool _isFree;

    /// <summary>Ties <see cref="SetDirty"/> and <see cref="SetRotated"/> to the event's changes while the list is open.</summary>
    public virtual void Subscribe()
    {
    }

    public virtual void Unsubscribe()
    {
    }

    /// <summary>Only called in a state in which the event can be entered.</summary>
    public abstract IEnumerator Open(IStashMenuPoxy menuStash);

    public BaseEventCardView TakeView()
    {
        var view = CreateView();
        _isFree = view is FreeAttemptCardView or FreeAttemptSpinWheelCardView;
        _isDirty = _isRotationDirty = false;
        return view;
    }

    public void RefreshIfDirty(EventCardWidgetProxy widget)
    {
        if (_isDirty)
            Refresh(widget);
    }

    public void Refresh(EventCardWidgetProxy widget)
    {
        var (hasRotated, wasFree) = (_isRotationDirty, _isFree);
        widget.Fill(TakeView());
        if (hasRotated && !(wasFree && _isFree))
            widget.ChangeRotation();
    }

    protected abstract BaseEventCardView CreateView();

    protected void SetDirty() => _isDirty = true;

    /// <summary>The event's day has begun anew.</summary>
    protected void SetRotated() => _isDirty = _isRotationDirty = true;
}

/// <summary>Announced, and never open.</summary>
internal sealed class TournamentCard : EventCard
{
    public override IEnumerator Open(IStashMenuPoxy menuStash) => throw new InvalidOperationException("Tournaments can't be entered");

    protected override BaseEventCardView CreateView() => new FervoTournamentEventCardView();
}
