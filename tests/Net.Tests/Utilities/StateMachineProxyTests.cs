/*
 * Tests that a proxy translates the states of one machine into those of another and stays quiet
 * when the translation doesn't change.
 */
using QuarnMobile.Network.Utilities;

namespace Net.Tests.Utilities;

public sealed class StateMachineProxyTests
{
    private enum Link { Connecting, Connected, Closing, Closed }

    private enum Door { Open, Shut }

    [Fact]
    public void TellsOnlyOfChangesThatShowInItsOwnTerms()
    {
        var link = new StateMachine<Link>(Link.Connecting, Transitions.Forward<Link>());
        var door = new StateMachineProxy<Link, Door>(link, new Dictionary<Link, Door>
        {
            [Link.Connecting] = Door.Open, [Link.Connected] = Door.Open, [Link.Closing] = Door.Shut, [Link.Closed] = Door.Shut,
        });
        var told = new List<(Door told, Door held)>();
        // Notes the state passed and the one held at that moment, which shows that the proxy is up
        // to date before it tells.
        door.onStateChanged.Subscribe(state => told.Add((state, door.state)));

        // Connecting and Connected both mean Open, so there is nothing to tell. Closing then
        // changes it to Shut, and Closed means Shut as well, which leaves one entry.
        link.SetState(Link.Connected);
        Assert.Empty(told);
        link.SetState(Link.Closing);
        link.SetState(Link.Closed);

        Assert.Equal([(Door.Shut, Door.Shut)], told);
    }
}
