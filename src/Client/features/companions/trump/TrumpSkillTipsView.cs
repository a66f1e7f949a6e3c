namespace com.game.module.Trump;

/// <summary>The note on a treasure's skill, which spirits, books and mounts borrow.</summary>
public sealed class TrumpSkillTipsView : SkillNote<TrumpSkillTipsView>
{
    public override string url => "UI/Tips/TrumpTips/TrumpSkillTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
}
