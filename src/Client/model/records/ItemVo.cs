using System.Numerics;

namespace com.game.vo;

/// <summary>Something that is needed, and how much of it the player has.</summary>
public class ItemVo
{
    /// <summary>Of money the player sees only what is needed.</summary>
    public const byte Money = 1, Item = 2;

    public byte itemType = Money;
    public string? icon;
    public uint num;

    /// <summary>The need as text, red while there is too little.</summary>
    public string getNumStr(ulong need)
    {
        var text = itemType == Money ? $"{need}" : $"{num}/{need}";
        return num < need ? ColorConst.RedText(text) : text;
    }
}

/// <summary>A visual effect as scripts describe it.</summary>
public class EffectVo
{
    public string? id, name, url;
    public float waitTime, speed;
    public bool isChangeDir;
    public Vector3 eulerAngles, position, posOffset;
    public int direction;
    public SceneObject? target;
}
