namespace QuarnMobile.Analytics.Events.Client.Pve;

public sealed class FirstVisitingEvent(ClientBaseParameters client) : Event("pve_first_visiting", client);
