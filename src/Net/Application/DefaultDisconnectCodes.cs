namespace QuarnMobile.Network.Application;

public sealed class DefaultDisconnectCodes : BaseDisconnectCodes<DefaultDisconnectCodes>;
