using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.FileProviders;

namespace LateInnings.Services;

/// <summary>
/// Gives out the bundles of this build, with their manifests, and the pictures that travel alone. Every file tells its
/// length; what isn't there is a 404.
/// </summary>
internal static class ContentHost
{
    /// <summary>Where the game finds its content. The address names the platform once and ends with a slash.</summary>
    public static string Bundles(string root) => $"{root}/content/Android/";

    public static void UseContent(this WebApplication app)
    {
        // The content of stadiums has an address of its own, and lies beside the rest.
        app.Offer("/content/Android/StadiumAssetBundle", "");
        app.Offer("/content/Android", "");
        app.Offer("/flag-pages/flags-iso/flat/48", "flags");
        var pictures = FilesOf("PNRTexture");
        app.MapGet("/ZPL/{product}/live/PNRTexture/{name}", (HttpContext context, string name) =>
        {
            var file = pictures.GetFileInfo(name);
            if (!file.Exists)
            {
                return context.Response.Missing();
            }

            (context.Response.ContentType, context.Response.ContentLength) = ("image/png", file.Length);
            return context.Response.SendFileAsync(file);
        });
    }

    private static void Offer(this WebApplication app, string address, string folder) => app.UseStaticFiles(new StaticFileOptions
    {
        RequestPath = address,
        FileProvider = FilesOf(folder),
        ServeUnknownFileTypes = true,
    });

    private static IFileProvider FilesOf(string folder)
    {
        var path = Path.Combine(GameContent.HostFolder, folder);
        return Directory.Exists(path) ? new PhysicalFileProvider(path) : new NullFileProvider();
    }
}
