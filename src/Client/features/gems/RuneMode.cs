namespace com.game.module.Gems;

/// <summary>The gems that are set into equipment.</summary>
[Unbuilt]
public sealed partial class RuneMode : BaseMode<RuneMode>
{
    public bool NeedReCheckTips { get; set; }
    public void runeUpSuccse() { }
    public Dictionary<PropertyConst, int> getEquiptGemProperDic(PEquipPos? equipPos) => [];
}
