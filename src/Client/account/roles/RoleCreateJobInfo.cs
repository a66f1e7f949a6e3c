namespace com.game.account;

/// <summary>Tells of a calling: its name, what it is about, what it is good at.</summary>
[InTemplate("UI/RoleCreate/RoleCreateView.assetbundle", "create/right/jobInfo")]
public sealed partial class RoleCreateJobInfo : SimpleView
{
    private static readonly string[] Sprites = ["jianshi", "fashi", "qiangshou"];

    [Child] private Sprite title;
    [Child] private Label desc;
    [Child] private Sprite img_attr;

    public void SetJob(int job)
    {
        title.SpriteName = "image_title_" + Sprites[job - 1];
        img_attr.SpriteName = "image_infor_" + Sprites[job - 1];
        desc.Text = LanguageManager.GetWord($"RoleCreateJobInfo_{job}00");
    }
}
