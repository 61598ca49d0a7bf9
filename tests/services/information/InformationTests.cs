/*
 * Asks the running services over HTTP for what a game needs before it can play: the answer about
 * servers, asset bundles, plain files, web pages and news. The services belong to a stand that the
 * tests of this class share, so a test that sets trials on it must take them back with Try(null)
 * before it ends. Ask sets the trials and puts the question in one go.
 */
using System.Net;
using LateInnings.Services;
using Newtonsoft.Json.Linq;

namespace LateInnings.Tests;

public sealed class InformationTests(ServicesStand stand) : IClassFixture<ServicesStand>
{
    private Addresses Addresses => stand.Services.Addresses;

    [Fact]
    public async Task The_game_learns_where_its_servers_are_and_whether_they_are_open()
    {
        var open = await Ask(null);
        // Without trials the code is 0, and both addresses lie on the information server itself.
        Assert.Equal((0, Addresses.Information, Addresses.Information + "/content/Android/"), (open.Code, open.Url, open.ext));

        var closed = await Ask("{\"ServiceCode\":1}");
        Assert.Equal(1, closed.Code);
        Assert.NotEqual("", closed.globalMsg!.maintenance!.messages!["en"]);

        var old = await Ask("{\"ServiceCode\":2}");
        Assert.NotEqual("", old.globalMsg!.marketUpdate!.messages!["en"]);
        // A game told to update gets a market address, which has to open as well.
        Assert.True((await stand.Get(old.Url)).IsSuccessStatusCode);

        // Trials that can't be parsed don't fail the request: the answer still comes, with code 2.
        // Ask isn't used here because the text is set by hand.
        stand.Try("{ broken");
        Assert.Equal(2, (await stand.Read<GameConfig.QSVData>(Question)).Code);
        // Later tests on the same stand would otherwise meet the broken trials.
        stand.Try(null);
    }

    [Fact]
    public async Task Bundles_come_with_manifest_and_length()
    {
        var root = Addresses.Game + "/content/Android/";
        var bytes = await (await stand.Get(root + "BaseAssetBundle/BaseAssetBundle")).Content.ReadAsByteArrayAsync();
        // The manifest is itself packed in a bundle, so it is opened from the bytes before its
        // names and hashes can be read.
        var manifest = Bundle.Open("manifest", bytes).Load<BundleManifest>("AssetbundleManifest")!;
        Assert.NotEmpty(manifest.Bundles);
        foreach (var (name, hash) in manifest.Bundles)
        {
            var answer = await stand.Get($"{root}BaseAssetBundle/{name}");
            var content = await answer.Content.ReadAsByteArrayAsync();
            // The announced length is compared with the bytes that really came, and the hash is
            // computed from those same bytes, so a manifest that is older than its bundles fails
            // here.
            Assert.Equal(content.Length, answer.Content.Headers.ContentLength);
            Assert.Equal(hash, Hash128.Of(content));
        }
    }

    /// <summary>
    /// In the paths, %2e%2e is an escaped ".." and %2f an escaped slash. Such a path climbs out of
    /// its folder and must get the same 404 as a name that doesn't exist.
    /// </summary>
    [Theory]
    [InlineData("content/Android/GameDatabase/gamedatabase.dvrn", HttpStatusCode.OK)]
    [InlineData("content/Android/StadiumAssetBundle/GameDatabase/gamedatabase.dvrn", HttpStatusCode.OK)]
    [InlineData("content/Android/GameDatabase/nothing.dvrn", HttpStatusCode.NotFound)]
    [InlineData("content/Android/%2e%2e/LateInnings.Engine.dll", HttpStatusCode.NotFound)]
    [InlineData("ZPL/9001/live/PNRTexture/Tip_1.png", HttpStatusCode.OK)]
    [InlineData("ZPL/9001/live/PNRTexture/%2e%2e%2fflags%2fAR.png", HttpStatusCode.NotFound)]
    [InlineData("flag-pages/flags-iso/flat/48/AR.png", HttpStatusCode.OK)]
    [InlineData("ZPL/9001/live/PNRWeb/TermsOfService_kr.html", HttpStatusCode.OK)]
    [InlineData("ZPL/9001/live/PNRWeb/ProbabilityNotice.html", HttpStatusCode.OK)]
    [InlineData("ZPL/9001/live/PNRWeb/%2e%2e%2ftables%2fNotice.html", HttpStatusCode.NotFound)]
    public async Task Files_are_there_or_plainly_missing(string path, HttpStatusCode status) =>
        Assert.Equal(status, (await stand.Get($"{Addresses.Game}/{path}")).StatusCode);

    [Theory]
    [InlineData("Push", "ko", "알림")]
    [InlineData("Push", "fr", "Messages")]
    [InlineData("PrivacyPolicy_en", "zh-tw", "隱私權")]
    [InlineData("ProbabilityNotice", "ja", "宝箱")]
    [InlineData("TermsOfService_kr", "en", "이용약관")]
    public async Task Pages_are_written_in_the_reader_s_language(string page, string language, string word)
    {
        // The language travels in a header here, not in the address, so a request is built by hand
        // instead of using stand.Get. French gets the English word, and the terms stay Korean even
        // for an English reader.
        using var question = new HttpRequestMessage(HttpMethod.Get, $"{Addresses.Notices}/ZPL/9001/live/PNRWeb/{page}.html");
        question.Headers.Add("Accept-Language", language);
        Assert.Contains(word, await (await ServicesStand.Client.SendAsync(question)).Content.ReadAsStringAsync());
    }

    [Fact]
    public async Task News_are_told_in_the_player_s_language()
    {
        var news = await stand.Read<JObject>(Addresses.Notices + "/api/baseinfo?ssn=1&lang=ja");
        // The data field is a string that holds JSON of its own and needs a second parse.
        Assert.True((int)JObject.Parse((string)news["data"]!)["latest_stamp"]! > 0);
        var titles = news["Notice"]!["List"]!.Concat(news["Event"]!["List"]!).Select(title => (string)title!).ToList();
        var board = await (await stand.Get(Addresses.Notices + "/list?lang=ja")).Content.ReadAsStringAsync();
        // The titles in the game's own list and those on the web page must agree, both asked for
        // in Japanese.
        Assert.All(titles, title => Assert.Contains(title, board));
        // With no lang in the address, the article comes in Korean.
        var inKorean = await (await stand.Get(Addresses.Notices + "/view?cont_no=141296")).Content.ReadAsStringAsync();
        Assert.Contains("lang=\"ko\"", inKorean);
        Assert.Equal(HttpStatusCode.NotFound, (await stand.Get(Addresses.Notices + "/view?cont_no=7")).StatusCode);
    }

    private string Question => Addresses.Information + "/API/getserviceinfo.aspx?ssn=9001&market=12&bundleid=x&version=1";

    private Task<GameConfig.QSVData> Ask(string? trials)
    {
        stand.Try(trials);
        return stand.Read<GameConfig.QSVData>(Question);
    }
}
