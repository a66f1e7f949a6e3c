namespace com.game.Public.core;

/// <summary>
/// A feature's network control. It hears the server from the moment it is made: list its handlers in
/// <see cref="NetListener"/> with <c>Main.addCMD(module * 256 + sub, Fun_module_sub)</c>.
/// </summary>
public abstract class BaseControl<T> : Singleton<T> where T : BaseControl<T>, new()
{
    protected BaseControl()
    {
        NetListener();
        AppNet.main.RegisterControl(this);
    }

    protected virtual void NetListener() { }
}
