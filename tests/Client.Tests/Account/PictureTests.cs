/*
 * Tests which player names may serve as picture names, and how pictures are fetched and sent. The
 * helper is given a Store in place of the real object store, so a test decides when requests fail
 * and can read back what was asked and in which order. Jobs end in the background, and their
 * answers are collected while App.Step runs.
 */
using com.game.account;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Account;

public class PictureTests
{
    /// <summary>Answers when the test says so, and remembers what was asked.</summary>
    private sealed class Store : IObjectStore
    {
        public readonly List<string> Asked = [];
        public bool Fails;

        public Job<string> Put(string bucket, string key, byte[] content, string contentType, string? cacheControl = null) => Answer(key, "tag");

        /// <summary>
        /// The processing text is joined to the key without a separator, which is why size and name
        /// run together in Asked.
        /// </summary>
        public Job<StoredObject> Get(string bucket, string key, string? process = null) => Answer(key + process, new StoredObject([1, 2, 3], "tag"));

        private Job<T> Answer<T>(string asked, T result) where T : class
        {
            // Noted before the job starts, so a request that fails is listed too.
            Asked.Add(asked);
            return Background.Run(() => Fails ? throw new IOException("away") : result);
        }
    }

    /// <summary>
    /// Letters, digits, underscores and hyphens pass; empty names, dots, both kinds of slash,
    /// colons and line breaks do not.
    /// </summary>
    [Theory]
    [InlineData("12345", true)]
    [InlineData("a_b-c", true)]
    [InlineData("", false)]
    [InlineData("..", false)]
    [InlineData("../../settings", false)]
    [InlineData("a/b", false)]
    [InlineData("a\\b", false)]
    [InlineData("C:a", false)]
    [InlineData("a\nb", false)]
    public void Only_plain_names_of_other_players_are_used(string name, bool isPlain) => Assert.Equal(isPlain, PictureNames.IsPlain(name));

    [Fact]
    public void Pictures_are_fetched_one_at_a_time_and_a_failure_holds_up_nobody()
    {
        using var game = new Game();
        var store = new Store();
        AliyunHelper.Open = (_, _, _) => store;
        GameConfig.AliYun_endpoint = "store.example.org";
        GameConfig.AliYun_Bucket = "pictures";
        AliyunHelper.Instance.Init();
        var answers = new List<string?>();
        void Take(string? answer) => answers.Add(answer);

        // Meant for the first picture alone: the others are still in the queue when this is taken
        // back.
        store.Fails = true;
        AliyunHelper.Instance.AsyncGetObject("Photo/1.png", Take, 0, 0);
        AliyunHelper.Instance.AsyncGetObject("Photo/2.png", Take, 0, 0);
        AliyunHelper.Instance.AsyncGetObject("Photo/3.png", Take, 40, 30);
        // The same picture at the same size is already waiting, so it is neither fetched nor
        // answered twice.
        AliyunHelper.Instance.AsyncGetObject("Photo/3.png", Take, 40, 30);
        store.Fails = false;
        for (var i = 0; i < 10; i++) App.Step();

        // The newest request is served first, so 3 comes before 2. A size of 0 by 0 asks for no
        // resizing.
        Assert.Equal(["1.png", "3.pngimage/resize,m_fixed,w_40,h_30", "2.png"], store.Asked);
        // The failed picture gives no answer. A resized one carries its size in the name, and so
        // does its file.
        Assert.Equal(["3.png_40_30#tag", "2.png#tag"], answers);
        Assert.Equal(3, Files.Length("Photo/3.png_40_30"));

        // There is no such file to send, and the caller hears null.
        AliyunHelper.Instance.AsyncPutObject("Photo/missing.png", Take);
        for (var i = 0; i < 3; i++) App.Step();
        Assert.Null(answers[^1]);
    }
}
