using System.Numerics;

namespace com.world.bases;

/// <summary>What a number over an actor tells of.</summary>
public enum HeadInfoItemType
{
    TypeNormal, TypePetTalentHp, TypePetTalentMp, TypePetTalentUnbeatable, MonsterAddAttr, MonsterReduAttr, MonsterCrit, Attr, HP, Crit,
    Fatal, ElemFire, ElemIce, ElemThunder, Shield, Miss, MP, Exp, Gold, None = 9999,
}

/// <summary>One number that is to rise over an actor.</summary>
/// <param name="value">The text with a colour code before each character.</param>
/// <param name="totalShowTime">Seconds of which the stages of the motion are shares.</param>
/// <param name="prefix">A picture before the text, by its tag.</param>
/// <param name="baseVal">The text without colours.</param>
public sealed record HeadInfoItemVO(
    string value, Vector3 startPosition, int dir, HeadInfoItemType type, float totalShowTime, int labelSize, bool isCrit = false,
    bool isFatal = false, string prefix = "", string baseVal = "", string colorPrefix = "");
