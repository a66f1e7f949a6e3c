namespace com.game.Public.core;

/// <summary>Told that a mode has changed: which mode, and which of its update codes.</summary>
public delegate void DataUpateHandler(object sender, int code);

public delegate void DataUpateHandlerWithParam(object sender, int code, object? param);

/// <summary>What a panel shows can stay true to this.</summary>
public interface ISpeaker
{
    /// <summary>Grows with every change that it tells of.</summary>
    int TimesSpoken { get; }
}

public interface IMode : ISpeaker
{
    void AddListener(DataUpateHandler handler);
    void AddListenerWithParam(DataUpateHandlerWithParam handler);
    void RemoveListener(DataUpateHandler handler);
    void RemoveListenerWithParam(DataUpateHandlerWithParam handler);
}

/// <summary>A feature's data. What an open view has filled in from it is filled anew when it speaks; others listen for its update codes.</summary>
public abstract class BaseMode<T> : Singleton<T>, IMode where T : BaseMode<T>, new()
{
    private readonly Listeners<DataUpateHandler> handlList = new();
    private readonly Listeners<DataUpateHandlerWithParam> handlListWithParam = new();

    /// <summary>A panel that reads the mode here while it is filled stays up to date with it.</summary>
    public new static T Instance
    {
        get
        {
            var mode = Singleton<T>.Instance;
            Reading.Note(mode);
            return mode;
        }
    }

    public int TimesSpoken { get; private set; }

    public event DataUpateHandler dataUpdated { add => AddListener(value); remove => RemoveListener(value); }

    public event DataUpateHandlerWithParam dataUpdatedWithParam { add => AddListenerWithParam(value); remove => RemoveListenerWithParam(value); }

    /// <summary>Whether the feature has something waiting for the player: the main screen then shows its hint mark.</summary>
    public virtual bool ShowTips { get; set; }

    public virtual void AddListener(DataUpateHandler handler) => handlList.Add(handler);

    public virtual void AddListenerWithParam(DataUpateHandlerWithParam handler) => handlListWithParam.Add(handler);

    public virtual void RemoveListener(DataUpateHandler handler) => handlList.Remove(handler);

    public virtual void RemoveListenerWithParam(DataUpateHandlerWithParam handler) => handlListWithParam.Remove(handler);

    public void DataUpdate(int code)
    {
        TimesSpoken++;
        foreach (var handler in handlList.Now)
            try { handler(this, code); }
            catch (Exception error) { LogFailure(error, code, handler); }
    }

    public void DataUpdateWithParam(int code, object? param)
    {
        TimesSpoken++;
        foreach (var handler in handlListWithParam.Now)
            try { handler(this, code, param); }
            catch (Exception error) { LogFailure(error, code, handler); }
    }

    /// <summary>A listener that fails holds up nobody else.</summary>
    private void LogFailure(Exception error, int code, Delegate handler) =>
        Log.Exception(error, $"{GetType().Name} told {code} to {handler.Target?.GetType().Name}.{handler.Method.Name}");
}
