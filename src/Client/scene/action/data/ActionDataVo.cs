using System.Globalization;

namespace com.world.bases;

/// <summary>How a check compares the state that was asked for with its value.</summary>
public enum EqualsType : byte { Equals, NotEqual, Greater, Less }

/// <summary>When the state that was asked for passes, the body goes over to another clip.</summary>
public sealed class AEventStateCheckVo
{
    public EqualsType eqType;
    public int value;
    public string actionId = "";

    public bool Passes(int state) => eqType switch
    {
        EqualsType.Equals => state == value,
        EqualsType.NotEqual => state != value,
        EqualsType.Greater => state > value,
        EqualsType.Less => state < value,
        _ => false,
    };

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{eqType},{value},{actionId}");
}

/// <summary>The action data set as its file has it.</summary>
public sealed class ActionDataVo
{
    public List<string> functionList = [];
    public Dictionary<string, ARoleVo> roleList = [];
}

public sealed class ARoleVo
{
    /// <summary>The key of the models that move so.</summary>
    public string assetName = "";
    public Dictionary<string, AStateVo> Astates = [];
}

public sealed class AStateVo
{
    public string name = "";
    public List<AEventVo> AEvents = [];
    public List<AEventStateCheckVo> AEventChanges = [];
}

public sealed class AEventVo
{
    /// <summary>Percent of the clip. A byte holds it, so 256 begins at 0 again.</summary>
    public byte time;
    public int functionIndex, intParameter;
    public string? stringParameter;
    public AEventStateCheckVo? aEventChange;
}
