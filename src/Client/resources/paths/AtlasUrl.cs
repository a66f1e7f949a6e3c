namespace com.game.manager;

/// <summary>The shared icon atlases and the bundles that hold them.</summary>
public static class AtlasUrl
{
    public const string
        ExperienceURl = "UI/Experience/ExperienceAtlas.assetbundle",
        Experience = "ExperienceAtlas",
        CommonIconURL = "UI/Icon/CommonIcon/CommonIcon.assetbundle",
        CommonIcon = "CommonIcon",
        CommonIcon1URL = "UI/Icon/CommonIcon/CommonIcon1.assetbundle",
        CommonIcon1 = "CommonIcon1",
        MonsterHeadIconURL = "UI/Icon/MonsterHeadIcon/MonsterHeadAtlas.assetbundle",
        MonsterHeadIcon = "MonsterHeadAtlas",
        CopyURL = "UI/Copy/CopyAtlas.assetbundle",
        Copy = "CopyAtlas",
        TitleIconURL = "UI/Icon/TitleIcon/TitleIcon.assetbundle",
        TitleIcon = "TitleIcon",
        SkillIconURL = "UI/Icon/SkillIcon/SkillIcon.assetbundle",
        SkillIcon = "SkillIcon",
        WardrobeURL = "UI/Icon/WardrobeIcon/Wardrobe.assetbundle",
        Wardrobe = "Wardrobe";
}
