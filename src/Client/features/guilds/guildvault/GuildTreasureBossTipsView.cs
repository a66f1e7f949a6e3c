/*
 * Shows one keeper of the vault with its health, its rewards and a button that takes the player to
 * its map. The caller's OpenView stores the keeper in fields before it opens the window, and
 * HandleAfterOpenView draws from them. The entries left are read from GuildTreasureMode each time
 * they are needed.
 */
namespace com.game.module.GuildVault;

/// <summary>One keeper of the vault, and the way to it.</summary>
public sealed partial class GuildTreasureBossTipsView : BaseView<GuildTreasureBossTipsView>
{
    [Child] private Button btn_go;
    [Child("btn_go/spent")] private SceneObject spent;
    [Child] private MonsterContainer head;
    [Child("name")] private Label labName;
    [Child("level")] private Label labLevel;
    [Child("entries")] private Label labEntries;
    [Child] private ProgressBar hp;
    [Child] private SceneObject defeated;
    [Child] private SceneObject locked;
    [Child] private RewardStrip rewards;

    private uint[][] reward_public = [];
    private uint monster, map;
    private PGuildVaultBoss boss = new();
    private bool IsCan;

    public override string url => "UI/GuildTreasure/GuildTreasureBossTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    private static byte Entries => GuildTreasureMode.Instance.m_count;

    public void OpenView(uint[][] reward_public, uint monster, uint map, PGuildVaultBoss boss, bool isCan)
    {
        this.reward_public = reward_public;
        this.monster = monster;
        this.map = map;
        this.boss = boss;
        IsCan = isCan;
        OpenView();
    }

    protected override void Init()
    {
        // Wired once, yet right for each keeper, because map and Entries are read at the click and
        // not here.
        btn_go.onClick = _ =>
        {
            if (Entries == 0) MessageManager.Show(Word("GuildTreasureBossTipsView_200"));
            else MapMode.Instance.changeScene(map, toX: 5, toY: 1.5f);
        };
    }

    protected override void HandleAfterOpenView()
    {
        head.Init().setMonster(monster, layerType, bigDiemension: false, showTips: true);
        labName.Text = BaseDataMgr.instance.getSysMonsterVo(monster)?.name ?? "";
        labLevel.Text = $"Lv.{boss.lvl}";
        labEntries.Text = Word("GuildTreasureBossTipsView_100", Entries);
        // The mark lies under the button, so it is seen only while the button is.
        spent.SetActive(Entries == 0);
        GuildTreasureView.ShowHealth(hp, boss);
        // Exactly one of the three shows: locked when the keeper may not be fought yet, otherwise
        // defeated at 0 health, and the button above that.
        defeated.SetActive(IsCan && boss.hp == 0);
        btn_go.SetActive(IsCan && boss.hp != 0);
        locked.SetActive(!IsCan);
        rewards.Show(reward_public);
    }
}
