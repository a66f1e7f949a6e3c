namespace com.game.Public.core;

public delegate void CDHandler(CDAction cooldown);

/// <summary>A cooldown that its owner steps once a frame.</summary>
public sealed class CDAction(float CDTime = 0)
{
    public float CDTime = CDTime;
    public float progressTime;
    public object? parm;
    public CDHandler? CDHandler;

    public bool IsCD { get; private set; }

    /// <summary>The share still to run: 1 at the start, 0 at the end.</summary>
    public float CDRate => progressTime / CDTime is var done && done <= 1 ? 1 - done : 0;

    public void Start()
    {
        IsCD = true;
        progressTime = 0;
    }

    public void Loop()
    {
        if (!IsCD) return;
        progressTime += Clock.Delta;
        if (CDTime > progressTime) return;
        IsCD = false;
        CDHandler?.Invoke(this);
    }
}
