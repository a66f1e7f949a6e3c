/*
 * Checks how the ids that a player or monster wears become asset paths, speeds and sizes. Each
 * test assigns ids to a vo and reads the results, which come from the table rows held by _stage
 * or, where a row is missing, from a fallback built on the job or model. xUnit makes a new
 * instance for each case, so each gets its own Stage, which Dispose ends.
 */
using com.game.data;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class LooksTests : IDisposable
{
    /// <summary>
    /// The keys decide which table answers: 20000 is equipment, 500 and 1003 are wardrobe, 300 is
    /// an advanced weapon. Keys 4711, 20500 and 43 must stay without a row, since the fallback
    /// cases depend on that.
    /// </summary>
    private readonly Stage _stage = new(
        new SysWardrobeVo { unikey = 1003, id = 1003, resource_id = 77, print = 5 },
        new SysWardrobeVo { unikey = 500, id = 500, resource_id = 78, skin_effect = 9 },
        new SysEquipVo { unikey = 20000, id = 20000, resource_id = 31, skin_effect = "ab", print = 0 },
        new SysWeaponAadvance { unikey = 300, resource_id = [11, 12, 13] },
        new SysRoleRebirthVo { unikey = 1, id = 2, model = 6 },
        new SysMount { unikey = 40, type = 3, model = [1, 2], mount_res = [10, 20], model_ratio = [90, 110], speed = [1000, 2000], effect = [], bone_path = "back" },
        new SysMount { unikey = 41, model = [7], mount_res = [70], model_ratio = [80], speed = [500], effect = [8], isDouble = true },
        new SysMountAdvance { unikey = 42, mount = 9, mount_res = 90, speed = 3000 },
        new SysRoleBaseInfoVo { unikey = 3, Model = "100003" },
        new SysBuffVo { unikey = 701, type = 1, valueArray = [5] },
        new SysBuffVo { unikey = 1201, type = 31, valueArray = [60] },
        new SysBuffVo { unikey = 3001, type = 31, valueArray = [61] },
        new SysTrumpVo { unikey = 60, model = 600, trump_res = [601] });

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_body_wears_the_fashion_or_the_clothes_of_the_job()
    {
        // Without a ModelID the fashion is remembered, but there is no path yet.
        var player = new PlayerVo { job = 3, fashionId = 1003 };
        Assert.Equal((1003u, null, false), (player.fashionId, player.ClothUrl, player.NeedActionReplace));

        // The fashion is assigned again after the model; row 1003 then gives resource 77 and print
        // 5.
        player.ModelID = "1001";
        player.fashionId = 1003;
        Assert.Equal("Model/Role/77/Model/77.assetbundle", player.ClothUrl);
        Assert.Equal("Model/Role/77/FBX/Materials/5.assetbundle", player.Mapping);
        Assert.True(player.NeedActionReplace);

        // No fashion (0) and a fashion without a row (4711) both fall back to the ModelID. The
        // material name is the model followed by 01, so 1001 gives 100101.
        foreach (var none in new uint[] { 0, 4711 })
        {
            player.fashionId = none;
            Assert.Equal("Model/Role/1001/Model/1001.assetbundle", player.ClothUrl);
            Assert.Equal("Model/Role/1001/FBX/Materials/100101.assetbundle", player.Mapping);
            Assert.False(player.NeedActionReplace);
        }
    }

    /// <summary>
    /// Weapon 300 takes its model by job: job 2 gets the second of 11, 12, 13. Job 9 is past the
    /// end of that list and gets job * 10000 + 1, which is 90001, as do weapons that are 0 or have
    /// no row.
    /// </summary>
    [Theory]
    [InlineData(20000u, 1, "31", "ab")]
    [InlineData(20500u, 3, "30001", null)]
    [InlineData(500u, 1, "78", "9")]
    [InlineData(300u, 2, "12", null)]
    [InlineData(300u, 9, "90001", null)]
    [InlineData(0u, 2, "20001", null)]
    public void Weapons_of_players(uint weapon, byte job, string model, string? effect)
    {
        // Initializers assign in written order. WeaponSpcID is set before WeaponId, so the last
        // assertion shows that a new weapon resets it to 0.
        var player = new PlayerVo { job = job, WeaponSpcID = 34, WeaponId = weapon };
        Assert.Equal($"Model/Weapon/{model}.assetbundle", player.weaponUrl);
        Assert.Equal(effect is null ? null : $"Effect/Weapon/{effect}.assetbundle", player.weaponEffectUrl);
        Assert.Equal(0, player.WeaponSpcID);
    }

    [Fact]
    public void Monsters_keep_their_looks_unless_they_stand_for_a_player()
    {
        // For an ordinary monster the weapon id itself is the model, its own effect path survives,
        // and a wing id gives no model.
        var monster = new MonsterVo { Type = DisplayType.MONSTER, weaponEffectUrl = "own", WeaponId = 5, WingId = 20000 };
        Assert.Equal(("Model/Weapon/5.assetbundle", "own", null), (monster.weaponUrl, monster.weaponEffectUrl, monster.wingModelUrl));
        // As a robot it looks its weapon up like a player, so 20000 leads to resource 31 of the
        // equipment row.
        monster.isRobot = true;
        monster.WeaponId = 20000;
        Assert.Equal("Model/Weapon/31.assetbundle", monster.weaponUrl);
    }

    [Fact]
    public void Wings_and_masks()
    {
        // Print 0 of an equipment row still makes a full material path, whereas wardrobe row 500,
        // which sets no print, gives just the text 0. The mask's material is its model 6 followed
        // by 00.
        var player = new PlayerVo { WingId = 20000, MaskId = 2 };
        Assert.Equal("Model/wing/31/FBX/Materials/0.assetbundle", player.wingMapping);
        Assert.Equal(("Model/Monster/6/Model/6.assetbundle", "Model/Monster/6/FBX/Materials/600.assetbundle"), (player.maskModelUrl, player.maskMapping));
        player.WingId = 500;
        player.MaskId = 0;
        Assert.Equal(("Model/wing/78/Model/78.assetbundle", "0", ""), (player.wingModelUrl, player.wingMapping, player.maskModelUrl));
    }

    [Fact]
    public void A_weapon_glows_from_its_twelfth_star()
    {
        var player = new PlayerVo();
        var changes = 0;
        // The callback is attached before any star is set, and four assignments lead to only two
        // calls.
        player.UpdateWeaponFlow = () => changes++;
        foreach (var star in new byte[] { 11, 11, 12, 13 }) player.WeaponStar = star;
        Assert.Equal((true, 2), (player.WeaponFlowVisible, changes));
    }

    /// <summary>Model, texture, speed, size and effect of a mount at a grade.</summary>
    [Theory]
    [InlineData(40u, 0, "1", null, 0, 1, 0)]
    [InlineData(40u, 1, "1", "10", 0.1f, 90, 0)]
    [InlineData(40u, 2, "2", "20", 0.2f, 110, 0)]
    [InlineData(40u, 9, "2", "20", 0.2f, 110, 0)]
    [InlineData(41u, 2, "7", "70", 0.05f, 80, 8)]
    [InlineData(42u, 0, "9", "90", 0.3f, 100, 0)]
    [InlineData(43u, 1, null, null, 0, 0, 0)]
    public void Mounts(uint mount, byte grade, string? model, string? print, float speed, uint size, uint effect)
    {
        // Grade and mount may arrive in either order. With the grade first, the later assignment
        // repeats the same value, so setting MountId must already have used it.
        foreach (var gradeFirst in new[] { true, false })
        {
            var rider = new PlayerVo();
            if (gradeFirst) rider.MountGrade = grade;
            rider.MountId = mount;
            rider.MountGrade = grade;
            Assert.Equal(model is null ? null : $"Model/Monster/{model}/Model/{model}.assetbundle", rider.mountUrl);
            Assert.Equal(print is null ? null : $"Model/Monster/{model}/FBX/Materials/{print}.assetbundle", rider.mountMapping);
            // Grades count from 1 and stop at the last entry: grade 9 of mount 40 reads the second
            // one, and 2000 / 10000 gives speed 0.2. Grade 0 has a model but no speed and size 1.
            // Mount 42 has no ratio in its row and gets 100.
            Assert.Equal((speed, size, effect), (rider.MountSpeed, rider.MountRatio, rider.mountEffect));
            rider.MountId = 0;
            Assert.Equal((0, null), (rider.MountSpeed, rider.mountUrl));
        }
    }

    [Fact]
    public void A_card_gives_a_player_another_shape_in_the_city()
    {
        MapParser.Instance.MapVo = new() { type = 1 };
        var player = new PlayerVo { Id = 2, job = 3, OrgWeaponId = 500 };
        // A buff's row is id * 100 + level, so buff 12 at level 1 reads row 1201.
        BuffData Buff(uint id) => new(new PBuff { id = id, lvl = 1 });

        // Rows 1201 and 3001 are both of type 31. The shape comes from 1201, earlier in the list,
        // whose value 60 names the trump row with model 600.
        player.Buffer = [Buff(7), Buff(12), Buff(30)];
        Assert.Equal((true, 60u, "Model/Monster/600/Model/600.assetbundle"), (player.ChangedBody, player.ChangeId, player.ClothUrl));
        Assert.False(DisplayCreater.CheckChangeCard(player));

        // Without a card the clothes come from the base row of job 3 again, and the weapon returns
        // to OrgWeaponId.
        player.Buffer = [Buff(7)];
        Assert.Equal((false, "Model/Role/100003/Model/100003.assetbundle", 500u), (player.ChangedBody, player.ClothUrl, player.WeaponId));
    }
}
