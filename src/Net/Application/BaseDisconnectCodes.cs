namespace QuarnMobile.Network.Application;

/// <summary>The codes that every kind of connection shares. A kind's own codes go on from 3.</summary>
public abstract class BaseDisconnectCodes<T> : DisconnectCodesDeclaration<T>
{
    public static readonly Code NoError = 0;
    public static readonly Code ServerShutdown = 1;
    public static readonly Code InternalError = 2;
}
